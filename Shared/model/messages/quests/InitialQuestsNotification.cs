/*
 * Delivers the initial quests as AvailableQuest entries, where later notifications carry quest
 * descriptions.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

[TextFields]
public partial class InitialQuestsNotification : OutgoingMessage
{
    public override int Type => MessageTypes.INITIAL_QUEST_NOTIFICATION;

    public List<AvailableQuest> Quests { get; set; }
}
