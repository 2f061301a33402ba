/*
 * Commands a deletion by id together with the inherited entity name.
 */
namespace com.stonecrow.vyr.messages.special;

public partial class DeleteEntity : SpecialCommandMessage
{
    public override int Type => MessageTypes.DELETE_AN_ENTITY;

    public int Id { get; set; }
}
