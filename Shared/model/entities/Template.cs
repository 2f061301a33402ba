/*
 * Holds one TemplateProfile for Confederation and one for Resistance.
 */
namespace com.stonecrow.vyr.entities;

public partial class Template : Entity
{
    public override int EntityType => 24;

    public TemplateProfile Confederation { get; set; }
    public TemplateProfile Resistance { get; set; }
}
