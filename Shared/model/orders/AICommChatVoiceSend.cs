namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommChatVoiceSend : AIComm
{
    public override int Type => 5542;

    public bool LabaClose { get; set; }
    public int MemberId { get; set; }
    public bool MemberIdChanged { get; set; }
    public bool MicClose { get; set; }
    public string OpenId { get; set; }
}
