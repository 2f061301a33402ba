/*
 * Passes its arguments on to SCException, where a message given alone also serves as the short
 * message.
 */
using com.stonecrow.common.logging;

namespace com.stonecrow.vyr.logging;

public class VYRException : SCException
{
    public VYRException()
    {
    }

    public VYRException(string message)
        : base(message)
    {
    }

    public VYRException(string message, Exception innerException)
        : base(message, innerException)
    {
    }
}
