using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredAddAnswer : ConfirmationMessage
{
    public override int Type => 1081;

    public List<BoostType> BoostsPreferredList { get; set; }
}
