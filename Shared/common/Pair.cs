/*
 * Carries two texts as a travelling object; both are null after the parameterless constructor
 * until they are set.
 */
namespace com.stonecrow;

public partial class Pair : StoneCrowSerializable
{
    public Pair()
    {
    }

    public Pair(string key, string value)
    {
        Key = key;
        Value = value;
    }

    public string Key { get; set; }
    public string Value { get; set; }

    public override string ToString() => "Pair{key='" + Key + "', value='" + Value + "'}";
}
