/*
 * Carries one parameter as key, text and type number, so that values of different types travel in
 * one shape. The number says how to read the text, and VALID_VALUE_TYPES links it to a .NET type.
 * For logs, ToString goes through ShownValue and getTypeName, so what is printed can differ from
 * what is stored.
 */
using System.Collections.Frozen;
using com.stonecrow.common.logging;

namespace com.stonecrow.vyr.entities;

/// <summary>One named, typed parameter of an event or an error report. Its value is already text.</summary>
public partial class ClientEventPair : StoneCrowSerializable
{
    public const int TYPE_STRING = 1;
    public const int TYPE_INTEGER = 2;
    public const int TYPE_DOUBLE = 3;
    public const int TYPE_DATE = 4;
    public const int TYPE_BOOLEAN = 5;

    /// <summary>
    /// Case matters: MM is the month, mm the minutes, and HH the 24-hour clock, so 2 pm is written
    /// 14.
    /// </summary>
    public const string DATE_PATTERN = "yyyy.MM.dd HH:mm:ss";

    /// <summary>
    /// A new TYPE_ constant needs an entry here, or getTypeName reports it as unknown.
    /// </summary>
    public static readonly FrozenDictionary<int, Type> VALID_VALUE_TYPES = new Dictionary<int, Type>
    {
        [TYPE_STRING] = typeof(string),
        [TYPE_INTEGER] = typeof(int),
        [TYPE_DOUBLE] = typeof(double),
        [TYPE_DATE] = typeof(DateTime),
        [TYPE_BOOLEAN] = typeof(bool),
    }.ToFrozenDictionary();

    public ClientEventPair()
    {
    }

    /// <summary>
    /// Does not check that the text fits the type, so a mismatch shows only when the value is
    /// parsed.
    /// </summary>
    public ClientEventPair(string key, string value, int type)
    {
        Key = key;
        Value = value;
        Type = type;
    }

    public string Key { get; set; }
    public int Type { get; set; }
    public string Value { get; set; }

    /// <summary>
    /// Gives the .NET name, so 2 yields "Int32"; a number without an entry, such as 9, yields
    /// "Unknown(9)" and no exception.
    /// </summary>
    public static string getTypeName(int type) =>
        VALID_VALUE_TYPES.TryGetValue(type, out var valueType) ? valueType.Name : "Unknown(" + type + ")";

    /// <summary>The value as logs may show it.</summary>
    internal string ShownValue => Key is nameof(CEParamNameS.ClientToken) or nameof(CEParamNameS.SessionId) or nameof(CEParamNameS.MainSessionId)
        ? TextForm.Mask
        : Value;

    /// <summary>
    /// Must print ShownValue and not Value, or tokens and session ids would reach the logs. The key
    /// match is exact, including case.
    /// </summary>
    public override string ToString() => "Pair{key='" + Key + "', value='" + ShownValue + "', type=" + getTypeName(Type) + "}";
}
