/*
 * Wraps numbered texts in a record with a size limit of 30000 entries.
 */
namespace com.stonecrow.vyr.messages;

public partial class LocalizationDictionary : PlainRecord
{
    public LocalizationDictionary()
    {
    }

    public LocalizationDictionary(OrderedDictionary<int, string> text)
    {
        // Keeps the caller's dictionary itself, so later changes to it show here.
        Text = text;
    }

    [CollectionMaxSize(30000), Text(TextKind.Size)] public OrderedDictionary<int, string> Text { get; set; }
}
