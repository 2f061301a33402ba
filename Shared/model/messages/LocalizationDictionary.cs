/*
 * Maps integer keys to texts, marked with a collection maximum of 30000.
 */
namespace com.stonecrow.vyr.messages;

public partial class LocalizationDictionary : StoneCrowSerializable
{
    [CollectionMaxSize(30000)]
    public OrderedDictionary<int, string> Text { get; set; }
}
