namespace com.stonecrow.vyr.messages.missions;

public partial class DebugPvPWinRequest : Message
{
    public override int Type => 1090;
}
