namespace PvCommon.Generator;

/// <summary>Writes the endpoints that fetch tables, with their requests and responses.</summary>
internal static class TableApiWriter
{
    private const string Option = "GetMastersOption";
    private const string Task = "global::System.Threading.Tasks.Task";
    private const string Token = "global::System.Threading.CancellationToken ct = default";

    public static IEnumerable<(string FileName, string Source)> Write(TableApiModel api) =>
    [
        (api.FileName, Source.File(api.Namespace, $"partial class {api.Name}", api.Endpoints.Select(WriteCall))),
        ($"Interface.{api.FileName}", Source.File(api.Namespace, "public interface IMasterApi", api.Endpoints.Select(endpoint => Signature(endpoint) + ";"))),
        ($"Extensions.{api.FileName}", Source.File(api.Namespace, "public static class IMasterApiExtensions", [.. api.Endpoints.Select(WriteExtension), WriteAnyTable(api)])),
        .. api.Endpoints.SelectMany(endpoint => WriteRecord(api, endpoint.Request, Field("Option", Option, isArray: false, isDependent: false))),
        .. api.Endpoints.SelectMany(endpoint => WriteRecord(api, endpoint.Response, Field("Masters", endpoint.RecordType + "[]", isArray: true, endpoint.IsDependent))),
    ];

    private static string Signature(EndpointModel endpoint) => $"{Task}<{endpoint.Response}?> {endpoint.Method}Async({endpoint.Request} request, {Token})";

    private static string WriteCall(EndpointModel endpoint) => $"""
        public {Signature(endpoint)} =>
            Post<{endpoint.Request}, {endpoint.Response}>("{endpoint.Method}", "{endpoint.Path}", request, ct);

        public void Register{endpoint.Method}Mock(global::System.Func<{endpoint.Request}?, {Task}<{endpoint.Response}?>> answer) =>
            RegisterMock("{endpoint.Method}", answer);
        """;

    private static string WriteExtension(EndpointModel endpoint) => $"""
        public static {Task}<{endpoint.Response}?> {endpoint.Method}Async(this IMasterApi api, {Option}? option, {Token}) =>
            api.{endpoint.Method}Async(new {endpoint.Request}(option), ct);
        """;

    private static string WriteAnyTable(TableApiModel api) => "/// <summary>The rows of the table of a record type; null where the server sends none.</summary>\n" + Source.Block(
        $"public static async {Task}<T[]?> GetMastersAsync<T>(this IMasterApi api, {Option}? option, {Token})",
        [
            .. api.Endpoints.Select(endpoint =>
                $"if (typeof(T) == typeof({endpoint.RecordType})) return (T[]?)(object?)(await api.{endpoint.Method}Async(option, ct))?.Masters;"),
            "throw new global::System.NotSupportedException($\"There is no table of {typeof(T)}.\");",
        ]);

    private static FieldModel Field(string name, string type, bool isArray, bool isDependent) => new(
        name, Names.ToSnakeCase(name), type + "?", type, ToNumber: null, FromNumber: null, $"Write({Names.ToParameter(name)})", $"unpacker.Read<{type}?>()",
        CanBeEmpty: true, IsArrayRequired: isArray, RefersTo: null, Row: null, isDependent);

    /// <summary>A generator doesn't see what it has written, so both halves of the record are written here.</summary>
    private static IEnumerable<(string FileName, string Source)> WriteRecord(TableApiModel api, string name, FieldModel field)
    {
        var record = new RecordModel(api.Namespace, name, "", $"{name}.{api.FileName}")
        {
            Fields = new([field]),
            WrappedProperty = field.Name,
            WrappedType = field.Type,
            Repository = field.IsDependent ? api.Repository : null,
            RepositoryName = api.Repository.Split('.').Last(),
            HasFullConstructor = true,
        };
        yield return ($"Fields.{record.FileName}", Source.File(api.Namespace, $"public sealed partial class {name}", [$"public {field.Type} {field.Name} {{ get; set; }}"]));
        yield return (record.FileName, RecordWriter.Write(record));
    }
}
