using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.quests;

public partial class ExecutedQuestNotification : OutgoingMessage
{
    public override int Type => 1702;

    public QuestDescription QuestDescription { get; set; }
}
