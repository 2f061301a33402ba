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

public class LogicalStoneCrowRunTimeException : StoneCrowRunTimeException
{
    public LogicalStoneCrowRunTimeException()
    {
    }

    public LogicalStoneCrowRunTimeException(string message)
        : base(message)
    {
    }

    public LogicalStoneCrowRunTimeException(string message, Exception cause)
        : base(message, cause)
    {
    }
}

/// <summary>Raised by codecs when the rules for the identity of objects are broken.</summary>
public class IdentityConstraintViolation : StoneCrowRunTimeException
{
    public IdentityConstraintViolation()
    {
    }

    public IdentityConstraintViolation(string message)
        : base(message)
    {
    }

    public IdentityConstraintViolation(string message, Exception cause)
        : base(message, cause)
    {
    }
}
