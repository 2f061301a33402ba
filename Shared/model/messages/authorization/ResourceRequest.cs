using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class ResourceRequest : Message
{
    public override int Type => MessageTypes.RESOURCE_REQUEST;

    public ResourceInfo Resource { get; set; }
}
