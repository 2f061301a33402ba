/*
 * Names a client event by its type and lists its parameters.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClientEvent : StoneCrowSerializable
{
    public List<ClientEventPair> Parameters { get; set; }
    public string Type { get; set; }
}
