using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages.uw;

public partial class UniversalWindowRequest : Message
{
    public override int Type => 242;

    public UWAction Action { get; set; }
}
