namespace com.stonecrow.vyr.messages.special;

public partial class ChangeEntityComplex : OutgoingMessage
{
    public override int Type => 201;

    public List<Message> Messages { get; set; }
}
