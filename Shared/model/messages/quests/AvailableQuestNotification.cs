/*
 * Announces one quest as available; ExecutedQuestNotification has the same shape for an executed
 * quest.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class AvailableQuestNotification : OutgoingMessage
{
    /// <summary>
    /// Leaves QuestDescription unset for the creator to assign.
    /// </summary>
    public AvailableQuestNotification()
    {
    }

    public AvailableQuestNotification(QuestDescription questDescription)
    {
        QuestDescription = questDescription;
    }

    public override int Type => MessageTypes.AVAILABLE_QUEST_NOTIFICATION;

    public QuestDescription QuestDescription { get; set; }
}
