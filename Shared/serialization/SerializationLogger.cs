/*
 * Defines the events by which a message can be followed, from start through its fields,
 * collections, maps and documents to complete, and gives three bases to build on. One ignores all
 * events, one passes on just the completed message, and one turns events into text for a subclass
 * to print. The before and after calls come in pairs around what they enclose, and the loggers
 * here do not check the order.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization;

/// <summary>Follows the fields of a message. Codecs hand it on and call nothing of it.</summary>
public abstract class SerializationLogger
{
    public abstract void start(string type);

    public abstract void complete(int size);

    public abstract void log(string fieldName, object value, StoneCrowByteBuffer buffer);

    public abstract void beforeCollection(string fieldName, int size, StoneCrowByteBuffer buffer);

    public abstract void beforeMap(string fieldName, int size, StoneCrowByteBuffer buffer);

    public abstract void beforeDocument(string fieldName, StoneCrowByteBuffer buffer);

    public abstract void afterCollection(string fieldName);

    public abstract void afterMap(string fieldName);

    public abstract void afterDocument(string name);

    public abstract void documentContent(string name, int id);

    /// <summary>
    /// The loggers here that do no work of their own on the message return null, so a caller must
    /// be ready for no message to come back.
    /// </summary>
    public abstract Message completeAndDeobfuscate(Message message, int size);
}

/// <summary>The logger of everyone who wants none.</summary>
public class EmptySerializationLogger : SerializationLogger
{
    /// <summary>
    /// Can be shared by all contexts and threads, since it holds no state.
    /// </summary>
    public static readonly EmptySerializationLogger instance = new();

    public override void start(string type)
    {
    }

    public override void complete(int size)
    {
    }

    public override void log(string fieldName, object value, StoneCrowByteBuffer buffer)
    {
    }

    public override void beforeCollection(string fieldName, int size, StoneCrowByteBuffer buffer)
    {
    }

    public override void beforeMap(string fieldName, int size, StoneCrowByteBuffer buffer)
    {
    }

    public override void beforeDocument(string fieldName, StoneCrowByteBuffer buffer)
    {
    }

    public override void afterCollection(string fieldName)
    {
    }

    public override void afterMap(string fieldName)
    {
    }

    public override void afterDocument(string name)
    {
    }

    public override void documentContent(string name, int id)
    {
    }

    public override Message completeAndDeobfuscate(Message message, int size) => null;
}

/// <summary>Hands the completed message to another logger, and nothing else.</summary>
public class DelegatingSerializationLogger(SerializationLogger target) : EmptySerializationLogger
{
    /// <summary>
    /// Can be replaced from outside but read only by subclasses. It must not be null when a message
    /// is completed.
    /// </summary>
    public SerializationLogger Delegate { protected get; set; } = target;

    /// <summary>
    /// The result is the target's, which replaces the null of the base class.
    /// </summary>
    public override Message completeAndDeobfuscate(Message message, int size) =>
        Delegate.completeAndDeobfuscate(message, size);
}

/// <summary>Turns each event into a readable line.</summary>
public abstract class ConsoleSerializationLogger : SerializationLogger
{
    /// <summary>
    /// Kept from start so that complete, which is given only a size, can name the message. There is
    /// room for one: a second start before complete overwrites the first, so messages that overlap
    /// need a logger each.
    /// </summary>
    private string type;

    /// <summary>
    /// Receives one finished line per call, without a line break at its end.
    /// </summary>
    protected abstract void print(string text);

    public override void start(string type)
    {
        this.type = type;
        print("starting a message " + type);
    }

    public override void complete(int size) => print("completing a message " + type + " size " + size);

    /// <summary>
    /// The only event here that reads the buffer, so it must not be null. A field hp of 12 at
    /// position 40 gives "a field hp with a value 12 position = 40"; a null value leaves its place
    /// blank.
    /// </summary>
    public override void log(string fieldName, object value, StoneCrowByteBuffer buffer) =>
        print("a field " + fieldName + " with a value " + value + " position = " + buffer.Position);

    public override void beforeCollection(string fieldName, int size, StoneCrowByteBuffer buffer) =>
        print("a collection " + fieldName + " size " + size);

    public override void beforeMap(string fieldName, int size, StoneCrowByteBuffer buffer) =>
        print("a map " + fieldName + " size " + size);

    public override void beforeDocument(string fieldName, StoneCrowByteBuffer buffer) =>
        print("a new complex object " + fieldName);

    public override void afterCollection(string fieldName) => print("a collection " + fieldName + " is finished");

    public override void afterMap(string fieldName) => print("a map " + fieldName + " is finished");

    public override void afterDocument(string name) => print("a new complex object " + name + " is finished");

    /// <summary>
    /// Prints nothing, so the id of a document does not show in the text unless a subclass
    /// overrides this.
    /// </summary>
    public override void documentContent(string name, int id)
    {
    }

    public override Message completeAndDeobfuscate(Message message, int size) => null;
}
