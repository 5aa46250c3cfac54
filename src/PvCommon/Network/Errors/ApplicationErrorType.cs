namespace GeneratedCommon.Api;

/// <summary>How the application is to react to an error. The value 0 has no name and means that there is no error.</summary>
[Fast]
public enum ApplicationErrorType
{
    Logout = 1,
    Synchronize = 2,
    Update = 3,
    Retry = 4,
    Resession = 5,
    ShouldInitialize = 6,
    None = 7,
    ContactCustomerSupport = 8,
    MustInitialize = 9,
    UpdateMaster = 10,
    Quit = 11,
}
