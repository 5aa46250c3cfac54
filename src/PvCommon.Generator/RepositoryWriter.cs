namespace PvCommon.Generator;

/// <summary>Writes what a repository offers for each of its tables.</summary>
internal static class RepositoryWriter
{
    public static string Write(RepositoryModel repository) => Source.File(repository.Namespace, $"partial class {repository.Name}",
    [
        $$"""
        /// <summary>The record types of all tables in the order in which they are loaded.</summary>
        public static global::System.Collections.Generic.IReadOnlyList<global::System.Type> RecordTypes { get; } = [{{string.Join(", ", repository.Tables.Select(table => $"typeof({table.RecordType})"))}}];
        """,
        """
        /// <summary>The table at a place of <see cref="RecordTypes"/>.</summary>
        protected abstract object GetTable(int index);
        """,
        .. repository.Tables.Select(Write),
    ]);

    private static string Write(TableModel table, int index) => $"""
        public IInventory<{table.RecordType}> {table.Name} => (IInventory<{table.RecordType}>)GetTable({index});

        public global::System.Collections.Generic.IEnumerable<{table.RecordType}> {table.Name}s => {table.Name}.Items;

        public {table.RecordType}? Get{table.Name}({table.KeyType} {table.KeyName}) => Get{table.Name}({table.KeyName}.ToIdentity());

        public {table.RecordType}? Get{table.Name}(Identity id) => {table.Name}.GetItem(id);
        """;
}
