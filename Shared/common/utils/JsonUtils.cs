/*
 * Reads one field of a JSON object through the caller's converter. A missing field, a JSON null
 * and any exception from the converter are logged as a warning and end as InvalidFieldValue, so
 * callers have one type to catch.
 */
using System.Text.Json.Nodes;
using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

public static class JsonUtils
{
    /// <summary>The converted value of a field. Whatever is wrong with it becomes one kind of error.</summary>
    public static T GetFieldValue<T>(JsonObject json, string fieldName, Func<JsonNode, T> converter)
    {
        // A field such as {"a": null} is found but yields a null node, so the second test keeps
        // null from the converter.
        if (!json.TryGetPropertyValue(fieldName, out var value) || value == null)
        {
            SCDebug.Warning("Field is not found (fieldName=" + fieldName + ")");
            throw new InvalidFieldValue(fieldName);
        }
        try
        {
            return converter(value);
        }
        catch (Exception error)
        {
            // The new exception carries only the field's name, so the converter's own error
            // survives only in this log entry.
            SCDebug.Warning("Exception while converting field type (fieldName=" + fieldName + ", fieldObjType=" + value.GetValueKind() + ")", error);
            throw new InvalidFieldValue(fieldName);
        }
    }

    public class InvalidFieldValue : SCException
    {
        public InvalidFieldValue(string fieldName)
        {
            FieldName = fieldName;
            Parameters = new ClientEventPairList { { CEParamNameS.FieldName, fieldName } };
        }

        public string FieldName { get; }
    }
}
