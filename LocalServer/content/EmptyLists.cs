using com.stonecrow.vyr.content;

namespace LocalServer.Content;

/// <summary>Clients walk through the lists that they get and don't expect them to be absent.</summary>
internal static class EmptyLists
{
    /// <summary>Gives the record an empty list, map or array wherever it has none, and returns it.</summary>
    public static T FillIn<T>(T record) where T : class
    {
        foreach (var property in RecordBinder.PropertiesOf(record.GetType()).Values)
        {
            if (property.GetValue(record) == null && Create(property.PropertyType) is { } empty)
                property.SetValue(record, empty);
        }
        return record;
    }

    private static object? Create(Type type)
    {
        if (type.IsArray)
            return Array.CreateInstance(type.GetElementType()!, 0);
        return type.IsGenericType ? Activator.CreateInstance(type) : null;
    }
}
