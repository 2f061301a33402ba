/*
 * Announces a set of checked quests in one message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class CheckedQuestsNotification : OutgoingMessage
{
    public CheckedQuestsNotification()
    {
    }

    /// <summary>
    /// Keeps the caller's array rather than a copy, so later writes to its elements show up here.
    /// </summary>
    public CheckedQuestsNotification(QuestDescription[] questDescriptions)
    {
        QuestDescriptions = questDescriptions;
    }

    public override int Type => MessageTypes.CHECKED_QUESTS_NOTIFICATION;

    [Text(TextKind.Id)] public QuestDescription[] QuestDescriptions { get; set; }
}
