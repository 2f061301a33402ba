using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages.uw;

public partial class UniversalWindowMessage : OutgoingMessage
{
    public override int Type => 243;

    public UniversalWindow Window { get; set; }
}
