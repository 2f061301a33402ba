/*
 * Describes a language by its code, name and chat number.
 */
namespace com.stonecrow.vyr.entities;

public partial class LocaleLanguage : Entity
{
    public override int EntityType => 120;

    public int Chat { get; set; }
    public string Code { get; set; }
    public string Name { get; set; }
}
