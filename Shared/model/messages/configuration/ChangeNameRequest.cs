namespace com.stonecrow.vyr.messages.configuration;

public partial class ChangeNameRequest : Message
{
    public override int Type => 1062;

    public string Name { get; set; }
}
