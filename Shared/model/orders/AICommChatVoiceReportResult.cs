namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommChatVoiceReportResult : AIComm
{
    public override int Type => 5543;

    public string StrInfo { get; set; }
}
