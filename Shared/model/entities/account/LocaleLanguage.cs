/*
 * Describes a chat language by id, code, name and chat number.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A language of the language chat.</summary>
public partial class LocaleLanguage : Entity
{
    public LocaleLanguage()
    {
    }

    /// <summary>
    /// Sets Id from the base class too, so an entry is complete after this call; the parameterless
    /// constructor leaves the strings null.
    /// </summary>
    public LocaleLanguage(int id, string code, string name, int chat)
    {
        Id = id;
        Code = code;
        Name = name;
        Chat = chat;
    }

    public override int EntityType => EntityTypes.LOCALE_LANGUAGE;

    public string Code { get; set; }
    public string Name { get; set; }
    public int Chat { get; set; }
}
