namespace com.stonecrow.vyr.messages.authorization;

public partial class PumpQuestRequest : Message
{
    public override int Type => MessageTypes.PUMP_QUEST_REQUEST;

    public int QuestId { get; set; }
}
