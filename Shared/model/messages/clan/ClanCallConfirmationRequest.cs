using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallConfirmationRequest : Message
{
    public override int Type => 2006;

    public sbyte DecisionStatus { get; set; }
    public PublicProfile Profile { get; set; }
}
