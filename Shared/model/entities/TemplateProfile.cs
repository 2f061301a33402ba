/*
 * Lists the upgrade levels that make up a side's template.
 */
namespace com.stonecrow.vyr.entities;

public partial class TemplateProfile : Entity
{
    public override int EntityType => 23;

    public List<UpgradeLevel> Upgrades { get; set; }
}
