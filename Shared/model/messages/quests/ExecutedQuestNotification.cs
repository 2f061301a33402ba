/*
 * Announces one executed quest, the state QuestFinishedAnswer refers to when it reports that none
 * was found.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class ExecutedQuestNotification : OutgoingMessage
{
    /// <summary>
    /// Leaves QuestDescription unset for the creator to assign.
    /// </summary>
    public ExecutedQuestNotification()
    {
    }

    public ExecutedQuestNotification(QuestDescription questDescription)
    {
        QuestDescription = questDescription;
    }

    public override int Type => MessageTypes.EXECUTED_QUEST_NOTIFICATION;

    [Text(TextKind.Id)] public QuestDescription QuestDescription { get; set; }
}
