using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class ResourceAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.RESOURCE_ANSWER;
    public override int RequestType => MessageTypes.RESOURCE_REQUEST;

    public ResourceInfo Resource { get; set; }
    [CollectionMaxSize(2000000), Text(TextKind.Size, Label = "resourceSize")] public sbyte[] Data { get; set; }
}
