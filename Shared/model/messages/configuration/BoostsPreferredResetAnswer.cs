using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredResetAnswer : ConfirmationMessage
{
    public override int Type => 1083;

    public List<BoostType> BoostsPreferredList { get; set; }
}
