namespace com.stonecrow;

public partial class Pair : StoneCrowSerializable
{
    public string Key { get; set; }
    public string Value { get; set; }
}
