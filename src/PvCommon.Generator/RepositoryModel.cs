namespace PvCommon.Generator;

/// <summary>A repository and its tables, as the generated code needs them.</summary>
internal sealed record RepositoryModel(string? Namespace, string Name, string FileName, EquatableArray<TableModel> Tables);

/// <summary>One table: its name, its record type, and the property that identifies a row.</summary>
internal sealed record TableModel(string Name, string RecordType, string KeyName, string KeyType);
