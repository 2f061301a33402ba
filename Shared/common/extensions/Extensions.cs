/*
 * Gathers extension methods that wrap callbacks, element access, enumerations and text building.
 * The SCSafeInvoke family sends exceptions to SCDebug and doesn't pass them on, while the Ex
 * methods let a failure out with the index or key in its message. The ExSafe methods return a
 * default for a missing element instead. The Nullable methods write the word null for a missing
 * value, so their results can be joined into log text without a check. No state is kept here.
 */
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using System.Threading;
using com.stonecrow.common;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;

namespace com.stonecrow.extensions;

/// <summary>
/// Small operations on callbacks, collections and values. Those that read a collection's size or give a
/// text accept a missing argument.
/// </summary>
public static class Extensions
{
    private const string Null = "null";

    /// <summary>Calls back if there is anyone; logs a failure and carries on.</summary>
    public static void SCSafeInvoke(this Action value)
    {
        try
        {
            // A delegate with several callbacks runs them in order and stops at the first failure:
            // if the second of three throws, the third isn't called, and the exception is logged
            // once.
            value?.Invoke();
        }
        catch (Exception exception)
        {
            SCDebug.Exception(exception);
        }
    }

    public static void SCSafeInvoke<T1>(this Action<T1> value, T1 t1)
    {
        try
        {
            // The argument is computed by the caller before the try begins, so a failure in
            // computing it isn't caught here.
            value?.Invoke(t1);
        }
        catch (Exception exception)
        {
            SCDebug.Exception(exception);
        }
    }

    public static void SCSafeInvoke<T1, T2>(this Action<T1, T2> value, T1 t1, T2 t2)
    {
        try
        {
            value?.Invoke(t1, t2);
        }
        catch (Exception exception)
        {
            SCDebug.Exception(exception);
        }
    }

    /// <param name="specifyingError">Says in the log what was to be found out.</param>
    public static T SCSafeInvoke<T>(this Func<T> evaluator, T defaultValue, string specifyingError)
    {
        try
        {
            // A missing evaluator gives the default without a log entry. A failing one gives the
            // same default, so the log is the only sign that tells the two apart.
            return evaluator == null ? defaultValue : evaluator();
        }
        catch (Exception exception)
        {
            SCDebug.Exception("Caught an exception", new ClientEventPairList { { CEParamNameS.SpecifyingError, specifyingError } }, exception);
            return defaultValue;
        }
    }

    /// <summary>The element; the error for a wrong index names it and the count.</summary>
    public static T GetValueEx<T>(this IList<T> list, int index)
    {
        try
        {
            // The element is read without a check first, so a valid index costs nothing extra.
            // Both exception types are caught because collections differ in which one they throw
            // for a bad index.
            return list[index];
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or IndexOutOfRangeException)
        {
            throw OutOfRange(index, list.Count);
        }
    }

    public static void SetValueEx<T>(this IList<T> list, int index, T value)
    {
        try
        {
            // Replaces an existing element and doesn't append: an index equal to the count fails.
            list[index] = value;
        }
        catch (Exception error) when (error is ArgumentOutOfRangeException or IndexOutOfRangeException)
        {
            throw OutOfRange(index, list.Count);
        }
    }

    /// <summary>The value; the error for a missing key names it. An ordered dictionary is a list too, hence the priority.</summary>
    [OverloadResolutionPriority(1)]
    public static TValue GetValueEx<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) =>
        dictionary.TryGetValue(key, out var value) ? value : throw new KeyNotFoundException("The key is not found in the dictionary (key='" + key + "').");

    /// <summary>
    /// The error is replaced only when the key is really present. A null key, or an
    /// ArgumentException with another cause, passes through unchanged.
    /// </summary>
    public static void AddValueEx<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, TValue value)
    {
        try
        {
            dictionary.Add(key, value);
        }
        catch (ArgumentException) when (key != null && dictionary.ContainsKey(key))
        {
            throw new ArgumentException("An element with the same key already exists in the dictionary (key='" + key + "').");
        }
    }

    public static T GetValueExSafe<T>(this IList<T> list, int index, T defaultValue) =>
        list.IsValidIndex(index) ? list[index] : defaultValue;

    /// <summary>
    /// A key that is present with a null value returns that null, not the default.
    /// </summary>
    [OverloadResolutionPriority(1)]
    public static TValue GetValueExSafe<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, TValue defaultValue) =>
        dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    /// <summary>
    /// The casts fold two tests into one: -1 becomes 4294967295, which no count reaches. With three
    /// elements, 2 is valid while 3 and -1 aren't. The list must not be null, which Monad.With
    /// checks before it calls this.
    /// </summary>
    public static bool IsValidIndex<T>(this IList<T> list, int index) => (uint)index < (uint)list.Count;

    public static bool IsCollectionEmpty<T>(this ICollection<T> collection) => collection == null || collection.Count == 0;

    public static int GetCollectionCount<T>(this ICollection<T> collection) => collection == null ? 0 : collection.Count;

    /// <summary>
    /// Keeps a missing collection, "null", apart from an empty one, "0".
    /// </summary>
    public static string ToCollectionCountNullable<T>(this ICollection<T> collection) =>
        collection == null ? Null : ConvertUtils.IntToStr(collection.Count);

    /// <summary>
    /// Null elements are written as null, and an empty set gives []. The order is that of the set's
    /// enumeration, so it shouldn't be relied on.
    /// </summary>
    public static string ToFormattedString<T>(this HashSet<T> objects) =>
        objects == null ? Null : "[" + string.Join(", ", objects.Select(item => item.ToStringNullable())) + "]";

    public static string ToFormattedString(this int[] array) => ArrayUtils.ToString(array);

    /// <summary>
    /// A Nullable without a value counts as null too; other value types go to their ToString.
    /// </summary>
    public static string ToStringNullable<T>(this T value) => value == null ? Null : value.ToString();

    public static string ToTypeNameNullable<T>(this T value) => value == null ? Null : value.GetType().Name;

    public static string ToTypeFullNameNullable<T>(this T value) => value == null ? Null : value.GetType().FullName;

    public static string ToNameNullable(this MemberInfo value) => value == null ? Null : value.Name;

    public static string ToThreadNameNullable(this Thread thread)
    {
        if (thread == null)
            return Null;
        // A thread without a name gives NotSpecified, to tell it from a missing thread, which
        // gives null.
        return string.IsNullOrEmpty(thread.Name) ? "NotSpecified" : thread.Name;
    }

    /// <summary>
    /// The number is hexadecimal: an unnamed thread with identifier 26 gives NotSpecified@1A.
    /// </summary>
    public static string ToThreadFullNameNullable(this Thread thread) =>
        thread == null ? Null : thread.ToThreadNameNullable() + "@" + thread.ManagedThreadId.ToString("X");

    /// <summary>Name and number of an enumeration's value, or the number alone where it has no name.</summary>
    public static string ToFormattedEnum<T>(this T value)
        where T : struct, Enum
    {
        // TextKind.Hidden gives "Hidden (2)", and a TextKind of 9 gives "9". A value outside the
        // range of int makes the conversion throw.
        var number = ConvertUtils.IntToStr(Convert.ToInt32(value));
        return Enum.GetName(value) is { } name ? name + " (" + number + ")" : number;
    }

    public static string GetNamedEnum<T>(this T value, string unknownName)
        where T : struct, Enum =>
        Enum.GetName(value) ?? unknownName;

    /// <summary>The attribute of the value's member, or null.</summary>
    public static T GetAttributeOfType<T>(this Enum enumVal)
        where T : Attribute =>
        GetAttributeOfType<T>(enumVal.GetType(), enumVal.ToString());

    public static T GetAttributeOfType<T>(this Type enumType, string enumName)
        where T : Attribute
    {
        var members = enumType.GetMember(enumName);
        // An enumeration value without a name arrives as digits, matches no member and fails here.
        // Null is returned only for a member that exists but lacks the attribute.
        if (members.Length != 1)
            throw new ArgumentException(null);
        return members[0].GetCustomAttributes<T>(false).FirstOrDefault();
    }

    /// <summary>
    /// Whatever isn't True counts as false, so turning the result back with ToTripleBool yields
    /// only True or False.
    /// </summary>
    public static bool ToBool(this TripleBoolean value) => value == TripleBoolean.True;

    public static TripleBoolean ToTripleBool(this bool value) => value ? TripleBoolean.True : TripleBoolean.False;

    public static void Swap<T>(ref T lhs, ref T rhs) => (lhs, rhs) = (rhs, lhs);

    /// <summary>A cast whose error names both types.</summary>
    public static T Cast<T>(object obj)
    {
        try
        {
            return (T)obj;
        }
        catch (InvalidCastException cause)
        {
            // The object can't be null here: casting null either succeeds or throws
            // NullReferenceException, which isn't caught. A boxed int cast to long does end here,
            // as unboxing needs the exact type.
            throw new InvalidCastException("Invalid cast type (expectedClass=" + typeof(T).Name + ", actualClass=" + obj.GetType().Name + ")", cause);
        }
    }

    /// <summary>Appends the delimiter unless nothing stands before it.</summary>
    public static StringBuilder AppendDelimiter(this StringBuilder sb, string delimiter) => sb.Length == 0 ? sb : sb.Append(delimiter);

    /// <summary>
    /// Only the first letter changes, so EventName becomes eventName; for a single letter the
    /// second append adds nothing.
    /// </summary>
    public static StringBuilder AppendLowerCamelCase(this StringBuilder sb, string s) =>
        string.IsNullOrEmpty(s) ? sb : sb.Append(char.ToLowerInvariant(s[0])).Append(s, 1, s.Length - 1);

    public static StringBuilder AppendUpperCamelCase(this StringBuilder sb, string s) =>
        string.IsNullOrEmpty(s) ? sb : sb.Append(char.ToUpperInvariant(s[0])).Append(s, 1, s.Length - 1);

    /// <summary>Upper case by the rules of the player's language.</summary>
    public static string ToUpperIgnoreTurkish(this string value) => value.ToUpper(CultureInfo.CurrentCulture);

    /// <summary>Null, or an object that calls itself equal to null, as destroyed objects of a scene do.</summary>
    internal static bool IsMissing(object value) => value == null || value.Equals(null);

    /// <summary>
    /// The parameter name is null so that the runtime adds no suffix, and the message ends with the
    /// count.
    /// </summary>
    private static ArgumentOutOfRangeException OutOfRange(int index, int count) =>
        new(null, "Argument is out of range (index=" + index + ", count=" + count + ").");
}
