namespace com.stonecrow.vyr.messages.special;

public partial class DeleteEntity : SpecialCommandMessage
{
    public override int Type => 203;

    public int Id { get; set; }
}
