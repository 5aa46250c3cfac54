namespace PvCommon.Generator;

/// <summary>An API class with an endpoint for each table of a repository.</summary>
internal sealed record TableApiModel(string? Namespace, string Name, string FileName, string Repository, EquatableArray<EndpointModel> Endpoints);

/// <summary>The endpoint of one table, whose rows may want the repository.</summary>
internal sealed record EndpointModel(string RecordName, string RecordType, bool IsDependent)
{
    public string Method => $"Get{RecordName}s";

    public string Path => $"/Master/get{RecordName}s";

    public string Request => Method + "Request";

    public string Response => Method + "Response";
}
