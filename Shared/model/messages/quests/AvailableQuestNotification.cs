using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class AvailableQuestNotification : OutgoingMessage
{
    public override int Type => 1700;

    public QuestDescription QuestDescription { get; set; }
}
