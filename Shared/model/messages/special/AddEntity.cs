namespace com.stonecrow.vyr.messages.special;

public partial class AddEntity : SpecialCommandMessage
{
    public override int Type => 202;

    public Entity Entity { get; set; }
}
