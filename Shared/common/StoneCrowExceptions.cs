namespace com.stonecrow;

/// <summary>Raised where a mission script or one of its commands is wrong.</summary>
public class StoneCrowException : Exception
{
    public StoneCrowException()
    {
    }

    public StoneCrowException(string message)
        : base(message)
    {
    }

    public StoneCrowException(string message, Exception cause)
        : base(message, cause)
    {
    }
}

/// <summary>Raised by codecs, buffers and the game model for every broken input or violated rule.</summary>
public class StoneCrowRunTimeException : Exception
{
    public StoneCrowRunTimeException()
    {
    }

    public StoneCrowRunTimeException(string message)
        : base(message)
    {
    }

    public StoneCrowRunTimeException(string message, Exception cause)
        : base(message, cause)
    {
    }
}
