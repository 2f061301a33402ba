namespace com.stonecrow.vyr.messages.configuration;

public partial class ApproveNameRequest : Message
{
    public override int Type => 1067;

    public string Name { get; set; }
}
