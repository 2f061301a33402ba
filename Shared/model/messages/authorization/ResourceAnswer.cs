using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class ResourceAnswer : OutgoingMessage
{
    public override int Type => 111;

    [CollectionMaxSize(2000000)]
    public sbyte[] Data { get; set; }
    public ResourceInfo Resource { get; set; }
}
