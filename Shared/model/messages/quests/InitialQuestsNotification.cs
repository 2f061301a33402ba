using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class InitialQuestsNotification : OutgoingMessage
{
    public override int Type => 1707;

    public List<AvailableQuest> Quests { get; set; }
}
