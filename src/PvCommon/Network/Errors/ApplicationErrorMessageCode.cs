namespace GeneratedCommon.Api;

/// <summary>The known values of <see cref="ApplicationError.MessageCode"/>.</summary>
[Fast]
public enum ApplicationErrorMessageCode
{
    Any = 0,
    Disconnected = 1,
    UpdateRequired = 2,
}
