/*
 * Keeps one ClientEvent parameter as text, with a number for its type.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClientEventPair : StoneCrowSerializable
{
    public string Key { get; set; }
    public int Type { get; set; }
    public string Value { get; set; }
}
