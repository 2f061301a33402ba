namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileRankNotification : OutgoingMessage
{
    public override int Type => 1043;

    public int Credits { get; set; }
    public bool DoubleForAds { get; set; }
    public string GiveRewards { get; set; }
    public int Gold { get; set; }
    public int Tokens { get; set; }
    public int Winratio { get; set; }
}
