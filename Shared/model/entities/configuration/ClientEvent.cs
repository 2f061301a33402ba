/*
 * Names an event and lists its typed parameters; a list does not stop repeated keys.
 */
namespace com.stonecrow.vyr.entities;

public partial class ClientEvent : PlainRecord
{
    public string Type { get; set; }
    public List<ClientEventPair> Parameters { get; set; }
}
