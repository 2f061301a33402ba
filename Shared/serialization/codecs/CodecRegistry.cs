namespace com.stonecrow.serialization.serializers;

/// <summary>
/// The places of all codecs by the keys under which contexts offer them. The places themselves
/// are constants in the generated codecs.
/// </summary>
internal static class CodecRegistry
{
    public static readonly string[] EntityNames = CodecTables.EntityNames();
    public static readonly string[] ObjectNames = CodecTables.ObjectNames();

    public static readonly Dictionary<string, int> Entities = ByName(EntityNames);
    public static readonly Dictionary<string, int> Objects = ByName(ObjectNames);

    public static readonly Dictionary<int, int> MessagesByType = ByNumber(CodecTables.MessageNumbers());
    public static readonly Dictionary<int, int> EntitiesByType = ByNumber(CodecTables.EntityNumbers());
    public static readonly Dictionary<int, int> ObjectsByType = ByNumber(CodecTables.ObjectNumbers());

    private static Dictionary<string, int> ByName(string[] names)
    {
        var slots = new Dictionary<string, int>(names.Length);
        for (var slot = 0; slot < names.Length; slot++)
        {
            slots[names[slot]] = slot;
        }
        return slots;
    }

    /// <summary>Of several types with one number, the last by full name keeps it.</summary>
    private static Dictionary<int, int> ByNumber((int Number, int Slot)[] numbers)
    {
        var slots = new Dictionary<int, int>(numbers.Length);
        foreach (var (number, slot) in numbers)
        {
            slots[number] = slot;
        }
        return slots;
    }
}
