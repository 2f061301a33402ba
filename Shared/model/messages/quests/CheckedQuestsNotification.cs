using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class CheckedQuestsNotification : OutgoingMessage
{
    public override int Type => 1701;

    public QuestDescription[] QuestDescriptions { get; set; }
}
