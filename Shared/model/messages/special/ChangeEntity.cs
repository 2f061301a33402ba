namespace com.stonecrow.vyr.messages.special;

public partial class ChangeEntity : OutgoingMessage
{
    public override int Type => 200;

    public Entity Entity { get; set; }
    public OrderedDictionary<string, int> ValuesMap { get; set; }
}
