using System.Reflection;
using com.stonecrow.common.logging;
using com.stonecrow.serialization.serializers;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>Leads from message classes to their type numbers and back. Any thread may ask.</summary>
public static class MessageHelper
{
    // Only for log lines, so nothing is built before the first of them.
    private static readonly Lazy<Dictionary<int, string>> ClassNames = new(CreateClassNames);

    public static int GetMessageType<TMessage>() where TMessage : Message, new() => new TMessage().Type;

    public static int GetMessageType(Type type) => type.IsSubclassOf(typeof(Message)) && !type.IsAbstract
        ? ((Message)Activator.CreateInstance(type)).Type
        : throw new ArgumentException("Argument 'type' is not Message (type=" + type.FullName + ").");

    /// <summary>The short name of the class with the number.</summary>
    public static string GetMessageClassName(int messageType)
    {
        if (ClassNames.Value.TryGetValue(messageType, out string name))
            return name;
        SCDebug.Error("The class message is not found by message type (type=" + messageType + ").");
        return "UnknownClass(" + messageType + ")";
    }

    /// <summary>The constant with the number and the number itself, as LOGIN_ANSWER (11).</summary>
    public static string GetMessageTypeName(int messageType) => MessageTypes.GetName(messageType);

    /// <summary>Whether a resource can be asked for and recognised.</summary>
    public static bool IsValid(ResourceInfo resource) =>
        resource != null && !string.IsNullOrEmpty(resource.Filename) && !string.IsNullOrEmpty(resource.Crc);

    private static Dictionary<int, string> CreateClassNames()
    {
        var namesBySlot = typeof(MessageSlot).GetFields(BindingFlags.Public | BindingFlags.Static)
            .ToDictionary(field => (int)field.GetRawConstantValue(), field => field.Name);
        return CodecRegistry.MessagesByType.ToDictionary(pair => pair.Key, pair => namesBySlot[pair.Value]);
    }
}
