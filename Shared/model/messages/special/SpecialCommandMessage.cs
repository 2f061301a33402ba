/*
 * Base for entity commands that share an entity name.
 */
namespace com.stonecrow.vyr.messages.special;

public abstract partial class SpecialCommandMessage : Message
{
    public string EntityName { get; set; }
}
