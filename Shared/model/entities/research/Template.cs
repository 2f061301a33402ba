namespace com.stonecrow.vyr.entities;

/// <summary>The profiles that a new account starts with.</summary>
public partial class Template : Entity
{
    public override int EntityType => EntityTypes.ACCOUNT_TEMPLATE;

    public TemplateProfile Confederation { get; set; }
    public TemplateProfile Resistance { get; set; }
}
