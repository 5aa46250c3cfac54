/*
 * Parses an author's JSON file into a tree of nodes that remember their file and line, so that
 * later checks can say where a mistake stands. Parse walks one Utf8JsonReader over the UTF-8
 * bytes, and its local ReadValue calls itself for the values inside lists and objects. All these
 * calls share one running line count, which only works because values are visited in the order in
 * which they are written.
 */
using System.Text;
using System.Text.Json;

namespace Gloamvale.Content.Tables;

/// <summary>A value of an author's file as it was written; the text of a number is its digits.</summary>
internal sealed record Node(Place Place, JsonTokenType Type, string Text)
{
    /// <summary>The elements of a list.</summary>
    public List<Node> Items { get; } = [];

    /// <summary>The members of an object in their order.</summary>
    public List<(string Key, Node Value)> Members { get; } = [];

    /// <summary>
    /// A missing key finds the default tuple, whose Value is null. A key written with a JSON null
    /// still gives a node, of type Null.
    /// </summary>
    public Node? this[string key] => Members.Find(member => member.Key == key).Value;

    /// <exception cref="JsonException">The text isn't JSON.</exception>
    public static Node Parse(string file, string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { AllowTrailingCommas = true });
        var (line, counted) = (1, 0);
        reader.Read();
        var root = ReadValue(ref reader);
        // Reading once more past the root makes the reader throw if anything but white space
        // follows it.
        reader.Read();
        return root;

        Node ReadValue(ref Utf8JsonReader reader)
        {
            var start = (int)reader.TokenStartIndex;
            line += bytes.AsSpan(counted, start - counted).Count((byte)'\n');
            counted = start;
            var isText = reader.TokenType == JsonTokenType.String;
            var node = new Node(new Place(file, line), reader.TokenType, isText ? reader.GetString()! : Encoding.UTF8.GetString(reader.ValueSpan));
            if (node.Type == JsonTokenType.StartArray)
            {
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                {
                    node.Items.Add(ReadValue(ref reader));
                }
            }
            else if (node.Type == JsonTokenType.StartObject)
            {
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    var key = reader.GetString()!;
                    reader.Read();
                    var value = ReadValue(ref reader);
                    if (node[key] is not null)
                    {
                        // JsonException counts lines from 0, Place from 1.
                        throw new JsonException($"'{key}' is written twice", key, value.Place.Line - 1, 0);
                    }

                    node.Members.Add((key, value));
                }
            }
            return node;
        }
    }
}
