namespace com.stonecrow.common.utils;

/// <summary>A flag that may still be undetermined.</summary>
public enum TripleBoolean
{
    None = int.MinValue,
    False = 0,
    True = 1,
}
