/*
 * Reads the authors' JSON tables, checks them and writes the game's files for each language. Run
 * calls Read, prints the mistakes and stops there if it finds any, so nothing is packed from
 * faulty tables. Read goes from nodes to references to records, and only then to the checks across
 * tables, since each step needs the one before. The lists of tables follow the order of
 * MasterRepository.RecordTypes throughout, and Pack relies on this to name its files.
 */
using System.Text.Json;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using Gloamvale.Content.Building;
using Pelvane.Gloamvale;
using PvCommon.Inventories;

namespace Gloamvale.Content.Tables;

/// <summary>Checks what authors wrote about the game's world and packs it for the game, in every language.</summary>
internal static class TableBuild
{
    /// <summary>Nobody refers to the rows of these, so authors needn't number them.</summary>
    private static readonly Type[] NumberedTables =
        [typeof(EnemyDropItemMaster), typeof(FloorEnemyMaster), typeof(FloorItemMaster), typeof(FloorTrapMaster), typeof(PlayerExpMaster)];

    /// <summary>
    /// Gives 1 if there was any mistake and 0 once everything is built, for use as an exit code.
    /// </summary>
    public static int Run()
    {
        var mistakes = new Mistakes();
        var tables = Read(ReadFiles(), mistakes);
        foreach (var message in mistakes.Messages)
        {
            Console.Error.WriteLine(message);
        }

        if (mistakes.Messages.Count > 0)
        {
            return 1;
        }

        ProductBuild.Run("binary", [.. Pack(tables, "binary/release", "bytes", static table => MessagePackSerializerFactory.Instance.SerializeToBytes(table))]);

        // The stand-alone player of story scenes reads these.
        ProductBuild.Run("json",
        [
            .. Pack(tables, "json/debug", "json", static table => JsonSerializerFactory.Instance.SerializeToBytes(table, indent: true)),
            .. Pack(tables, "json/release", "json", static table => JsonSerializerFactory.Instance.SerializeToBytes(table)),
        ]);
        return 0;
    }

    /// <summary>The authors' files by their paths from the top folder.</summary>
    public static IEnumerable<(string File, string Text)> ReadFiles() =>
        Directory.EnumerateFiles(Path.Combine(Folders.Sources, "tables"), "*.json")
            .Order(StringComparer.Ordinal)
            .Select(path => ($"content/tables/{Path.GetFileName(path)}", File.ReadAllText(path)));

    /// <summary>All tables in each language; they are of use only if no mistake was found.</summary>
    public static Dictionary<LanguageCode, List<Array>> Read(IEnumerable<(string File, string Text)> files, Mistakes mistakes)
    {
        var rows = ReadRows(files, mistakes);
        // Needs the rows of all tables, with the missing numbers already filled in by ReadRows,
        // since any row may name any other.
        var references = new References(rows);
        var drawing = new FloorDrawing(references, mistakes);
        // Has to happen before the records are read, since the readers get the rows that the
        // drawing gives back in place of the authors' own.
        rows[typeof(FixedFloorMaster)] = [.. rows[typeof(FixedFloorMaster)].Select(drawing.Read)];

        // Each language gets a reader of its own, because its records are objects of their own and
        // need their own Places.
        var readers = Enum.GetValues<LanguageCode>().Where(code => code != LanguageCode.Undefined)
            .ToDictionary(language => language, language => new RecordReader(references, language, mistakes));
        var tables = readers.ToDictionary(
            reader => reader.Key,
            reader => MasterRepository.RecordTypes.Select(type => ReadTable(type, rows[type], reader.Value)).ToList());
        // Ids don't depend on the language, so one language is enough. This runs even after other
        // mistakes, as it needs only the rows that could be read.
        CheckKeys(tables[LanguageCode.Ja], readers[LanguageCode.Ja].Places, mistakes);

        // Rows that couldn't be read would only make others look wrong.
        if (mistakes.Messages.Count == 0)
        {
            var masters = tables.ToDictionary(table => table.Key, table => new CacheMasterRepository(table.Value));
            new TableChecks(masters[LanguageCode.Ja], readers[LanguageCode.Ja].Places, mistakes).Run();
            foreach (var (language, reader) in readers)
            {
                new WordChecks(masters[language], reader.Places, mistakes).Run();
            }
        }

        return tables;
    }

    private static Dictionary<Type, List<Node>> ReadRows(IEnumerable<(string File, string Text)> files, Mistakes mistakes)
    {
        // Every table gets a list, even without a file, so later lookups by type always succeed.
        var rows = MasterRepository.RecordTypes.ToDictionary(type => type, _ => new List<Node>());
        foreach (var (file, text) in files)
        {
            // Only the part before the first dot names the table, so Item.json and Item.hats.json
            // both add rows to ItemMaster.
            var name = Path.GetFileName(file).Split('.')[0];
            if (rows.Keys.FirstOrDefault(type => type.Name == name + "Master") is not { } table)
            {
                mistakes.Add(new Place(file, 1), "", $"there is no table called {name}");
                continue;
            }
            try
            {
                var root = Node.Parse(file, text);
                // Anything but a list has no Items, so nothing is added below and reading goes on
                // with the next file.
                if (root.Type != JsonTokenType.StartArray)
                {
                    mistakes.Add(root.Place, "", "write the rows as one list in square brackets");
                }

                rows[table].AddRange(root.Items);
            }
            catch (JsonException exception)
            {
                mistakes.Add(new Place(file, (int)(exception.LineNumber ?? 0) + 1), "", exception.Message);
            }
        }
        foreach (var table in NumberedTables)
        {
            // The number is the row's position in the whole table, over all its files. If the
            // first row is written with id 2 and the second without one, both have 2, and
            // CheckKeys reports it.
            foreach (var (i, row) in rows[table].Index().Where(entry => entry.Item["id"] is null))
            {
                row.Members.Add(("id", new Node(row.Place, JsonTokenType.Number, $"{i + 1}")));
            }
        }

        return rows;
    }

    private static Array ReadTable(Type recordType, List<Node> rows, RecordReader reader)
    {
        var records = rows.Select(row => reader.Read(recordType, row)).Where(record => record is not null).ToArray();
        var table = Array.CreateInstance(recordType, records.Length);
        // Copying casts each record to the table's own type, which the array must have for packing
        // and for the repository.
        Array.Copy(records, table, records.Length);
        return table;
    }

    private static void CheckKeys(IEnumerable<Array> tables, Dictionary<object, Place> places, Mistakes mistakes)
    {
        foreach (var table in tables)
        {
            foreach (var rows in table.Cast<IIdentifiable>().GroupBy(row => row.Id))
            {
                foreach (var row in rows.Skip(1))
                {
                    mistakes.Add(places[row], "id", $"{rows.Key} already stands at {places[rows.First()]}");
                }
            }
        }
    }

    /// <summary>A language has files of its own only for the tables that it changes.</summary>
    private static IEnumerable<Product> Pack(Dictionary<LanguageCode, List<Array>> tables, string root, string extension, Converter<Array, byte[]> pack)
    {
        // The Japanese tables are the common ones, packed first so that the other languages can be
        // compared with them by position.
        var common = tables[LanguageCode.Ja].ConvertAll(pack);
        foreach (var (language, translated) in tables)
        {
            var folder = language == LanguageCode.Ja ? root : $"{root}/{language}";
            for (var i = 0; i < translated.Count; i++)
            {
                var bytes = pack(translated[i]);
                var name = MasterRepository.GetResourceName(MasterRepository.RecordTypes[i]);
                // Japanese files are all written. Another language's file is left out if its bytes
                // equal the common ones, as with a table that holds no texts.
                if (language == LanguageCode.Ja || !bytes.SequenceEqual(common[i]))
                {
                    // The bytes belong to this turn of the loop, so each product keeps its own,
                    // however late it asks for them.
                    yield return new Product($"{folder}/{name}.{extension}".ToLowerInvariant(), Fingerprint.Of(Convert.ToBase64String(bytes)), () => bytes);
                }
            }
        }
    }
}
