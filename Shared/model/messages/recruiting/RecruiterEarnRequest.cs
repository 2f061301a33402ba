namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruiterEarnRequest : Message
{
    public override int Type => 1992;
}
